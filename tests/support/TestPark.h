#pragma once

/// A park of colliders alone, with round numbers: a fence on a circle, walls 12 m outside the foul lines, sloping
/// stands behind both, the mound, and a ball.
namespace TestPark {

constexpr float kFenceDistance = 110, kFenceHeight = 3;

Ref<Object> Build();

}  // namespace TestPark
