#include "match/presentation/controls/Joystick_N.h"

#include "engine/ui/Input.h"

static Vec2 OriginOf(const Touch& touch) { return touch.position - touch.totalDelta; }

void Joystick_N::OnUpdate(std::span<const Touch> touches) {
  if (isDragStart()) {
    const Touch* mine = FindIf(touches, [this](const Touch& touch) {
      return touch.id == fingerID && touch.phase != TouchPhase::Began && Distance(OriginOf(touch), touchDown) < 1;
    });
    if (mine) {
      Follow(*mine);
    } else {
      fingerID = -1;
      onLost();
    }
  }
  // Another finger may come down in the frame in which the last one lifts.
  if (isDragStart()) return;
  for (const Touch& touch : touches) {
    if (touch.phase == TouchPhase::Began && !touch.pressed && inputArea.Contains(OriginOf(touch))) return Begin(touch);
  }
}

void Joystick_N::Begin(const Touch& touch) {
  if (!isAvailable) return ResetData();
  fingerID = touch.id;
  touchDown = OriginOf(touch);
  onInit(touchDown);
  Measure(touch.position);
  onBegin(result);
}

void Joystick_N::Follow(const Touch& touch) {
  bool isOver = touch.phase == TouchPhase::Ended;
  if (!isAvailable) {
    ResetData();
  } else if (!isOver || touch.position != result.inputPosition) {
    // A quick finger may move and lift within one frame, so the last position counts, too.
    Measure(touch.position);
    onMove(result);
  }
  if (!isOver) return;
  fingerID = -1;
  onEnd(result);
}

void Joystick_N::Measure(Vec2 position) {
  result.inputPosition = position;
  result.deltaPosition = GetDeltaPosition();
  result.direction = GetCurrDirection();
}

Vec2 Joystick_N::GetDeltaPosition() const {
  return glm::clamp((result.inputPosition - centerPosition) * sensitivity, -reach_, reach_);
}

StickDirections Joystick_N::GetCurrDirection() const {
  constexpr float kDeadShareOfReach = 0.1f, kSector = 45;
  constexpr int kSectors = 8;
  Vec2 way = result.inputPosition - centerPosition;
  if (Magnitude(way) * sensitivity <= kDeadShareOfReach * reach_.x) return StickDirections::None;
  int fromRight = TruncToInt(std::floor(glm::degrees(std::atan2(way.y, way.x)) / kSector + 0.5f));
  return StickDirections((ToInt(StickDirections::Right) - fromRight + kSectors) % kSectors);
}
