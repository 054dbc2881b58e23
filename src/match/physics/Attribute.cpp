/*
 * Registers the surface marker and describes its two fields.
 */
#include "match/physics/Attribute.h"

#include "engine/scene/FieldList.h"

COMPONENT(Attribute)

void Attribute::Describe(Fields& f) { FIELDS(m_MeshAttrib, targetID); }
