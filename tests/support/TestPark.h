#pragma once

/// A ballpark that consists only of colliders with round numbers: a fence on a circle, walls 12 m outside the foul
/// lines, sloping stands behind both, the mound, and a ball.
namespace TestPark {

constexpr float kFenceDistance = 110, kFenceHeight = 3;

Ref<Object> Build();

}  // namespace TestPark
