#pragma once

#include "platform/sdk/PlayGames.h"

/// A games service that signs in without asking. It keeps the sign-in and the achievements in the preferences.
class FakePlayGames : public Sdk::PlayGames {
 public:
  void Activate(bool) override {}
  bool IsSignedIn() const override;
  void SignIn(Callback<bool> answer) override;
  void SignOut() override;
  void ShowAchievements() override;
  void ReportProgress(const std::string& achievementId, double percent, Callback<bool> answer) override;

  static std::vector<std::string> Unlocked();
};
