#pragma once

#include "menu/tutorial/TutorialManager.h"

class TutorialUI;

/// What a tutorial does to the real screens between its steps. The n-th step that asks for an action gets action n.
class TutorialAction : public Tracked {
 public:
  /// Empty for no kind.
  static Ptr<TutorialAction> Get(TutorialKind kind, TutorialUI& ui);

  explicit TutorialAction(TutorialUI& parent) : parent(parent) {}

  /// The action of that step.
  void Play(int index);
  virtual void Update() {}
  bool IsEnd() const { return currentType == kIdle; }
  void Resume() { currentType = kIdle; }

  static constexpr int kIdle = -1;
  /// The action in progress, and its step.
  int currentType = kIdle, currentIndex = 0;

 protected:
  virtual void Run() = 0;
  /// The game-event log hears of these actions, as steps 1, 2 and so on.
  template <class Type>
  void TellLog(std::initializer_list<Type> reported) const {
    auto step = std::ranges::find(reported, Type{currentType});
    if (step != reported.end()) TutorialManager::Inst().TellLog(int(step - reported.begin()) + 1);
  }
  /// Shows the next step, while the action goes on.
  void Pause();
  /// Shows the next step.
  void Stop();
  /// Hides the step; the next one waits for its moment.
  void Hide();

  TutorialUI& parent;
};
