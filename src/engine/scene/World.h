#pragma once

#include "engine/scene/Object.h"
#include "engine/scene/Time.h"

/// The scene tree and the frame that drives it.
class World : public Singleton<World> {
 public:
  World();

  /// The parent of all top-level objects; its box is the screen, in units, with the origin at the centre.
  Object& top() const { return *top_; }
  Ref<Object> Find(std::string_view name) const { return top_->Find(name); }
  Ref<Object> FindShown(std::string_view name) const { return top_->FindShown(name); }
  template <class T>
  Ref<T> Find() const {
    return top_->GetInChildren<T>();
  }

  /// The part of a frame between input and layout: fixed steps, updates, routines, animation, late updates.
  void Advance(float seconds);
  /// The part after drawing: frees what was destroyed and changes the scene.
  void EndFrame();
  /// How many extra frames of `kLongestFrame` have to run so that game time keeps up after a frame that took `seconds`;
  /// 0 unless `keepsPace`.
  int FramesMissedIn(float seconds) const;
  /// How far game time has come towards the next fixed step, from 0 to 1.
  float stepProgress() const { return static_cast<float>(fixedDebt_) / Time::fixedDelta; }

  /// Runs `call` at the start of the next frame. The only operation that another thread may use.
  void Post(std::function<void()> call);

  bool HasScene(std::string_view name) const;
  /// Changes the scene at the end of this frame; false when there is no such scene.
  bool LoadScene(std::string_view name);
  bool isLoadingScene() const { return !nextScene_.empty(); }
  const std::string& sceneName() const { return sceneName_; }

  /// The most, in seconds, by which game time advances in one frame. So after a stall the game goes on from where it
  /// was, unless `keepsPace`.
  static constexpr float kLongestFrame = 1.f / 3;
  /// True while the game has to keep pace with another user's device. Time that a stall has cost is then made up for.
  bool keepsPace = false;

  void Pause(bool paused);
  void Focus(bool focused);
  /// Tells every component that the program ends, then clears.
  void Quit();
  /// Destroys every object, also those that stay across scenes.
  void Clear();

 private:
  friend class Component;
  friend class Object;
  friend void Destroy(const Ref<Object>&);
  friend void Destroy(const Ref<Component>&);

  struct RunningRoutine {
    Ref<Component> owner;
    std::string name;
    Routine routine;
    int64_t lastFrame;
  };
  struct DelayedCall {
    Ref<Component> owner;
    std::string name;
    double due;
    Callback<> call;
  };

  void StartNewComponents();
  void RunPhase(Component::Phase phase, void (Component::*step)());
  void RunFixedSteps();
  void Step(RunningRoutine& running);
  void RunRoutines();
  void RunDelayedCalls();
  void RunPostedCalls();
  void DestroyScene(bool everything);
  void TellAll(const std::function<void(Component&)>& tell);

  Object* top_;
  std::vector<Ref<Component>> unstarted_, listening_;
  std::list<RunningRoutine> routines_;
  std::vector<DelayedCall> delayed_;
  std::vector<std::function<void()>> posted_;
  std::vector<Object*> deadObjects_;
  std::vector<std::unique_ptr<Component>> deadComponents_;
  bool hasResumed_ = false;
  double fixedDebt_ = 0, realDebt_ = 0;
  std::string sceneName_, nextScene_;
};
