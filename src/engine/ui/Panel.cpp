/*
 * Exposes a panel's fields to layouts and finds its depth, where needed by asking the panels above
 * it.
 */
#include "engine/ui/Panel.h"

#include "engine/scene/FieldList.h"

COMPONENT(Panel)

void Panel::Describe(Fields& f) {
  f("depth", depth_);
  FIELDS(alpha, clip);
}

int Panel::depth() const {
  if (depth_) return *depth_;
  Ref<Object> parent = object().parent();
  Ref<Panel> above = parent ? parent->GetInParents<Panel>() : nullptr;
  return above ? above->depth() : 0;
}
