#pragma once

#include "app/helpers/ExpireTimer.h"

struct MissionNewPlayerData;

/// The user's state in the programme of missions and gifts for new and returning users.
class NewDailyData {
 public:
  void Apply(uint8_t btCase, uint8_t btLoginCnt, int remainTime, uint8_t nAttend_RecvCount, int nMission_ClearCount,
             uint8_t nMission_RecvCount, uint8_t nMission_Current, bool bRecvDailyGift, uint8_t btTerm);
  /// Leaves the login count and today's gift as they are.
  void Apply(uint8_t btCase, int remainTime, uint8_t nAttend_RecvCount, int nMission_ClearCount,
             uint8_t nMission_RecvCount, uint8_t nMission_Current, uint8_t Term);
  void RefreshMission(uint8_t nMission_Current, int nMission_ClearCount, uint8_t nMission_RecvCount);

  int missionMaxCnt() const;
  /// Stays at the last mission when all are done; null without a programme.
  const MissionNewPlayerData* currentMission() const;
  int giftMaxCnt() const;
  TimeSpan endDate() const { return expireTimer.remainTime(); }
  /// True if the user has received every gift and every mission's reward.
  bool isComebackBenefitEnd() const { return attend_RecvCount >= giftMaxCnt() && mission_RecvCount >= missionMaxCnt(); }
  /// True if the user has received every mission's reward, even if gifts are left. Always false once the programme's
  /// time is up.
  bool isComebackEnd() const { return mission_RecvCount >= missionMaxCnt() && !expireTimer.isExpire(); }
  bool isNewUser() const { return userCase == 1; }
  bool isReturningUser() const { return userCase == 2; }
  bool hasProgramme() const { return isNewUser() || isReturningUser(); }
  bool CheckNewDailyPopupUI() const { return hasProgramme() && !isComebackEnd(); }
  /// True if one of the programme's daily gifts can be claimed today.
  bool CheckNewDailyPopup() const;

  uint8_t loginCnt = 0, term = 0;
  uint8_t userCase = 0;
  ExpireTimer expireTimer;
  uint8_t attend_RecvCount = 0;
  /// The progress in the current mission.
  int mission_ClearCount = 0;
  uint8_t mission_RecvCount = 0, mission_Current = 0;
  bool isRecvDailyGift = false;
};
