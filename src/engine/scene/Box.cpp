/*
 * Names the box's settable fields, without its wish and layout results.
 */
#include "engine/scene/Box.h"

#include "engine/scene/FieldList.h"

void Box::Describe(Fields& f) { FIELDS(share, anchor, pivot, margin, floating, flow, pack, padding, gap); }
