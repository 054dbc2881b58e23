#pragma once

#include "menu/tutorial/TutorialManager.h"

class TutorialUI;

/// A tutorial has steps: texts and markers over the real screens. Some steps ask for an action, such as a swing in the
/// match, and this class runs it. The first step that asks for one gets action 0, the next one action 1.
class TutorialAction : public Tracked {
 public:
  /// Null for `TutorialKind::NONE`.
  static Ptr<TutorialAction> Get(TutorialKind kind, TutorialUI& ui);

  explicit TutorialAction(TutorialUI& parent) : parent(parent) {}

  /// Runs the action that the step with this index asks for, if any.
  void Play(int index);
  virtual void Update() {}
  bool IsEnd() const { return currentType == kIdle; }
  void Resume() { currentType = kIdle; }

  static constexpr int kIdle = -1;
  /// The action in progress, and its step.
  int currentType = kIdle, currentIndex = 0;

 protected:
  virtual void Run() = 0;
  /// If the current action is in `reported`, tells the game-event log. The actions of that list are logged as steps 1,
  /// 2 and so on.
  template <class Type>
  void TellLog(std::initializer_list<Type> reported) const {
    auto step = std::ranges::find(reported, Type{currentType});
    if (step != reported.end()) TutorialManager::Inst().TellLog(int(step - reported.begin()) + 1);
  }
  /// Despite its name, pauses nothing: shows the next step while the action goes on.
  void Pause();
  /// Ends the action and shows the next step.
  void Stop();
  /// Hides the step; the next one waits for `TutorialUI::Play`.
  void Hide();

  TutorialUI& parent;
};
