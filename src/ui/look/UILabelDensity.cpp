#include "ui/look/UILabelDensity.h"

#include "engine/scene/FieldList.h"
#include "engine/ui/Label.h"

COMPONENT(UILabelDensity)

void UILabelDensity::Describe(Fields& f) { FIELDS(Density, DensityValue); }

void UILabelDensity::OnCreate() {
  if (Ref<Label> label = object().Get<Label>(); label && Density) label->density = DensityValue;
}
