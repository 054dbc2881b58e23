#pragma once

#include "engine/scene/Object.h"

/// Gives every shown object its `Box::origin` and `Box::size`; once a frame, before drawing.
void ArrangeAll();
/// Brings one object's box, and those below it, up to date now, shown or not.
void Arrange(Object& object);
