#pragma once

#include "platform/social/Social.h"

namespace VaspManager {

/// Achievements in the device's games service; where there is none, every request fails.
class GooglePlay : public Brackwood::Social::ISocial, public Tracked {
 public:
  GooglePlay();

  bool IsAuthenticated() const override;
  void Authenticate(Callback<bool> onAuthenticate) override;
  void SignOut() override;
  void ShowAchievementsUI() override;
  void ReportProgress(const std::string& achievementID, double progress, Callback<bool> callback) override;

 private:
  void OnReportProgress(bool success) { onReportProgress.CallOnce(success); }

  /// The callback of the latest report. If several reports are under way, the first that ends calls it.
  Callback<bool> onReportProgress;
};

}  // namespace VaspManager
