#pragma once

#include "engine/scene/Event.h"
#include "engine/scene/Fields.h"

class ClipPlayer;

/// Raises `aniEvent` whenever the first clip of its object's clip player passes `eventTime`.
class AnimationEventHandler : public Component {
 public:
  void Describe(Fields& f) override;

  Event aniEvent;
  /// When the event is raised, as a fraction of the clip's length.
  float eventTime = 0;

 protected:
  void OnCreate() override;
  void OnLateUpdate() override;

 private:
  Ref<ClipPlayer> animation;
  float progress = 0;
};
