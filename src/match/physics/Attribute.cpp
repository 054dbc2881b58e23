#include "match/physics/Attribute.h"

COMPONENT(Attribute)

void Attribute::Describe(Fields& f) {
  FIELD(m_MeshAttrib);
  FIELD(targetID);
}
