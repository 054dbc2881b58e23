#include "engine/scene/Box.h"

void Box::Describe(Fields& f) {
  FIELD(share);
  FIELD(anchor);
  FIELD(pivot);
  FIELD(margin);
  FIELD(floating);
  FIELD(flow);
  FIELD(pack);
  FIELD(padding);
  FIELD(gap);
}
