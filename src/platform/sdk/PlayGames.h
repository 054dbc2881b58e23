#pragma once

namespace Sdk {

/// The device's games service, which keeps achievements.
class PlayGames {
 public:
  virtual ~PlayGames() = default;

  virtual void Activate(bool useDebugLog) = 0;
  virtual bool IsSignedIn() const = 0;
  virtual void SignIn(Callback<bool> answer) = 0;
  virtual void SignOut() = 0;
  virtual void ShowAchievements() = 0;
  virtual void ReportProgress(const std::string& achievementId, double percent, Callback<bool> answer) = 0;
};

/// Null on a device without a games service.
inline std::unique_ptr<PlayGames> playGames;

}  // namespace Sdk
