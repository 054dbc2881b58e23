#pragma once

struct MissionDailyTBLData;

struct MissionDailyData {
  NESTED_ENUM(MissionDailyState, int, Reward, Doing, Complete)

  Ptr<const MissionDailyTBLData> m_data;
  int nCurCount = 0;
  bool isRecieve = false;
  MissionDailyState eState = MissionDailyState::Doing;
};

/// The user's progress in today's missions.
// Partial: only what the login, the main menu and the card screens need.
class MissionDailyManager : public Singleton<MissionDailyManager> {
 public:
  void InitMissionDaily();

  std::vector<MissionDailyData> m_missionDailyList;
};
