#pragma once

/// Leads the user through the tutorials.
class TutorialManager : public Singleton<TutorialManager> {
 public:
  void Clear() {
    CompleteCount = 0;
    CurrentTutorial = -1;
  }
  bool IsTutorial() const { return CurrentTutorial != -1; }

  int CurrentTutorial = -1;
  int CompleteCount = 0;
  bool bForceTutorialTry = false;
};
