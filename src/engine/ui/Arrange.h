#pragma once

#include "engine/scene/Object.h"

/// Gives every visible object its `Box::origin` and `Box::size`. Called once a frame, before drawing.
void ArrangeAll();
/// Does this at once for one object and those below it, even if they are hidden.
void Arrange(Object& object);
