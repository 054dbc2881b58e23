/*
 * Switches between the band and a working button: showing one disables the button and hides its
 * text, hiding it brings both back.
 */
#include "ui/controls/BandButtonUI.h"

#include "engine/scene/FieldList.h"
#include "ui/controls/UIButtonEx.h"
#include "ui/screens/UIUtil.h"

COMPONENT(BandButtonUI)

void BandButtonUI::Describe(Fields& f) { FIELDS(buttonObject, bandObject, label_bandText); }

void BandButtonUI::SetActiveBand(bool bActive) {
  UIUtil::SetActive(bandObject, bActive);
  if (!buttonObject) return;
  buttonObject->SetEnabled(!bActive);
  UIUtil::SetActive(buttonObject->textLabel, !bActive);
}

void BandButtonUI::SetButtonEnabled(bool bEnabled) {
  // A call made under the band is dropped, not remembered. Since hiding the band enables the
  // button, a caller that wants it disabled must say so after that.
  if (!bandObject || !bandObject->activeSelf()) UIUtil::SetButtonEnable(buttonObject, bEnabled);
}

std::string BandButtonUI::buttonText() const { return buttonObject ? buttonObject->text() : ""; }

void BandButtonUI::SetButtonText(const Text& text) {
  if (buttonObject) buttonObject->SetText(text);
}

std::string BandButtonUI::bandText() const { return label_bandText ? label_bandText->text() : ""; }

void BandButtonUI::SetBandText(const Text& text) { UIUtil::SetLabel(label_bandText, text); }
