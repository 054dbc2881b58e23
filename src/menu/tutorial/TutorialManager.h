#pragma once

#include "menu/tutorial/TutorialKind.h"

/// Knows which tutorials are complete, which one runs, and at which step.
class TutorialManager : public Singleton<TutorialManager> {
 public:
  void Clear();
  int MaxCount() const;
  bool IsComplete(TutorialKind kind) const { return completed_.contains(kind); }
  /// Ignores an unknown kind, and counts each once.
  void ApplyComplete(int completeID);
  bool IsTutorial() const { return CurrentTutorial != TutorialKind::NONE; }

  /// Loads the match, or opens the first step over the current screen. One whose rows are missing does not begin.
  void Start(TutorialKind kind);
  /// The running one's step, for the game-event log.
  void TellLog(int step) const;
  /// Names what the server pays for the running one.
  void TellReward() const;
  /// Goes to the main menu, or on with team creation.
  void End();

  TutorialKind CurrentTutorial = TutorialKind::NONE;
  /// The step that is shown, or will be next. It outlasts the overlay, which each scene makes anew.
  int CurrentTutorialSubIndex = 0;
  int CompleteCount = 0;
  bool bForceTutorialTry = false;
  /// The user has come through team creation.
  bool bCreate = false;

 private:
  std::set<TutorialKind> completed_;
};
