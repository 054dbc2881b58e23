#include "engine/ui/Panel.h"

COMPONENT(Panel)

void Panel::Describe(Fields& f) {
  f("depth", depth_);
  FIELD(alpha);
  FIELD(clip);
}

int Panel::depth() const {
  if (depth_) return *depth_;
  Ref<Object> parent = object().parent();
  Ref<Panel> above = parent ? parent->GetInParents<Panel>() : nullptr;
  return above ? above->depth() : 0;
}
