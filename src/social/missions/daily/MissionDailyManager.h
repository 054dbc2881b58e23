#pragma once

#include "economy/items/widgets/MissionState.h"

struct MissionDailyTBLData;

struct MissionDailyData {
  using MissionDailyState = MissionState;

  Ptr<const MissionDailyTBLData> m_data;
  int nCurCount = 0;
  bool isRecieve = false;
  MissionDailyState eState = MissionDailyState::Doing;
};

/// A bonus for receiving the rewards of several missions on the same day.
struct MissionDailyEventData {
  /// True if the bonus is offered and was not received yet.
  bool bIsEvent = false;
  int nCurCount = 0, nMaxCount = 0;
  int nEventItemUID = 0, nEventItemCount = 0;
};

/// The user's progress in today's missions, as the server has last sent it.
class MissionDailyManager : public Singleton<MissionDailyManager> {
 public:
  void InitMissionDaily();
  void ResetMissionDaily();

  /// Null for an unknown mission.
  const MissionDailyData* GetMissionDailyData(int nUID) const;
  int GetCompleteCount() const { return CountOf(MissionState::Complete); }
  int GetRewardCount() const { return CountOf(MissionState::Reward); }

  // False for an unknown mission.
  bool ApplyDailyMission(int nUID, int count, bool isRecv);
  bool CompleteDailyMission(int nUID);
  /// Puts first the mission that asks the user to complete the others, then those whose reward can be claimed.
  void SortDailyMission();
  /// Updates the mission that asks the user to complete the others. Each counts once its reward has been received.
  void CheckFinishMission();

  std::vector<MissionDailyData> m_missionDailyList;
  MissionDailyEventData m_EventmissionData;

 private:
  int CountOf(MissionState state) const;
  MissionDailyData* Find(int nUID);
};
