import { Component, type Label } from '#engine'

/** Marks a picture that holds words; the words stand here for whoever draws it in another language. */
export class LangImg extends Component {
  label: Label | null = null
  text = 'hello'
}
