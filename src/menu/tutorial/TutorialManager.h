#pragma once

/// Leads the user through the tutorials.
// Partial: only what the login, the main menu and the card screens need.
class TutorialManager : public Singleton<TutorialManager> {
 public:
  void Clear() {
    CompleteCount = 0;
    completed_.clear();
    CurrentTutorial = -1;
  }
  /// The kinds are counted from 1: the match, the roster, enchanting.
  int MaxCount() const { return 3; }
  /// Ignores an unknown kind, and counts each once.
  void ApplyComplete(int completeID) {
    if (completeID >= 1 && completeID <= MaxCount() && completed_.insert(completeID).second) ++CompleteCount;
  }
  bool IsTutorial() const { return CurrentTutorial != -1; }

  int CurrentTutorial = -1;
  int CompleteCount = 0;
  bool bForceTutorialTry = false;
  /// The user has come through team creation.
  bool bCreate = false;

 private:
  std::set<int> completed_;
};
