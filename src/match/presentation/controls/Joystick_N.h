#pragma once

struct Touch;

/// The directions of the stick. When a pitch is chosen, each stands for the one with the same number in `PitchType`.
GAME_ENUM(StickDirections, int, None = -1, Up, Right_Up, Right, Right_Down, Down, Left_Down, Left, Left_Up)

/// Turns one dragging finger into an offset and one of eight directions. All places are in the interface's units.
class Joystick_N {
 public:
  struct Result {
    Vec2 inputPosition{0};
    /// The finger's offset from the centre, magnified, and no farther than the reach.
    Vec2 deltaPosition{0};
    StickDirections direction = StickDirections::None;
  };

  /// Looks at the touches of this frame. A touch that began on a widget does not move the stick.
  void OnUpdate(std::span<const Touch> touches);
  /// `reach` is the largest offset along each axis.
  void OnRePotiion(Vec2 center, Vec2 reach) { centerPosition = center, reach_ = reach; }
  void ResetData() { result = {}; }
  bool isDragStart() const { return fingerID >= 0; }

  /// Where a drag may begin.
  Rect inputArea;
  /// Units of offset for each unit that the finger travels.
  float sensitivity = 1;
  bool isAvailable = true;
  /// Called when a finger has come down in `inputArea`, to choose the stick's centre before the drag is measured.
  Callback<Vec2> onInit;
  Callback<const Result&> onBegin, onMove, onEnd;
  /// Called if the finger was lifted while nobody called `OnUpdate`.
  Callback<> onLost;

 private:
  void Begin(const Touch& touch);
  void Follow(const Touch& touch);
  void Measure(Vec2 position);
  Vec2 GetDeltaPosition() const;
  StickDirections GetCurrDirection() const;

  Result result;
  int fingerID = -1;
  /// Where the finger came down, which distinguishes it from a later one with the same number.
  Vec2 touchDown{0};
  Vec2 centerPosition{0}, reach_{0};
};
