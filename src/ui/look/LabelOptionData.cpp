#include "ui/look/LabelOptionData.h"

void LabelOptionData::ApplyTo(Label& label) const {
  label.fontStyle = fontStyle;
  label.gradient = gradation.isGradation;
  if (gradation.isGradation) {
    label.gradientTop = gradation.topColor;
    label.gradientBottom = gradation.botColor;
  }
  label.effect = effect.style;
  label.effectColor = effect.color;
  label.effectDistance = effect.spacing;
}
