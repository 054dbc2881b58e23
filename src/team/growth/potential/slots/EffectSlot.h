#pragma once

class ClipPlayer;
class Sprite;

/// The potential of a stat has steps: open ones can be grown, closed ones can't. This is the mark of one step, with the
/// effects that play on it.
class EffectSlot : public Component {
 public:
  enum class State { Closed, Open, Grown, ExtraOffered, ExtraOpen, ExtraGrown };

  void Describe(Fields& f) override;
  void SetState(State value);
  State state() const { return state_; }
  /// Switches the pulse that marks the step to grow next.
  void SetSelcetSlot(bool isActive);

  void Play(bool success);
  void PlayExpansion();
  void Stop();

 private:
  Ref<Sprite> sprite_Mark;
  Ref<Object> go_Select, obj_Plus;
  Ref<ClipPlayer> effectSuccess, effectFail, effectExpand;
  State state_ = State::Closed;
};
