#include "ui/look/UILabelDensity.h"

#include "engine/ui/Label.h"

COMPONENT(UILabelDensity)

void UILabelDensity::Describe(Fields& f) {
  FIELD(Density);
  FIELD(DensityValue);
}

void UILabelDensity::OnCreate() {
  if (Ref<Label> label = object().Get<Label>(); label && Density) label->density = DensityValue;
}
