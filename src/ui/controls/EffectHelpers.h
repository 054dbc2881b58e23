#pragma once

class Tween;

/// Passes the end of a clip on to its listeners.
class EffectAniCheck : public Component {
 public:
  void Describe(Fields& f) override;
  void End_Animation() { onEvent.Raise(object()); }

  void AddEvent(Callback<> callback) { onEvent.Add(std::move(callback)); }
  void RemoveEvent(const Tracked& target) { onEvent.Remove(target); }
  void RemoveEventAll() { onEvent.Clear(); }

 private:
  Event onEvent;
};

/// Restarts a fade whenever its object is shown.
class ResetTween : public Component {
 public:
  void Describe(Fields& f) override;

 protected:
  void OnEnable() override;

 private:
  Ref<Tween> tweener;
};

/// Does nothing, despite its name. Layouts can use it to mark an effect whose materials are downloaded; at present none
/// does.
class RefreshMaterial : public Component {};
