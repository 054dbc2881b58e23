#pragma once

/// Leads the user through the tutorials.
class TutorialManager : public Singleton<TutorialManager> {
 public:
  bool IsTutorial() const { return CurrentTutorial != -1; }

  int CurrentTutorial = -1;
};
