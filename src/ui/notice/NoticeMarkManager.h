#pragma once

GAME_ENUM(NoticeMarkType, int, Main, Club)
GAME_ENUM(NoticeType, int, None = -1, Auction, DailyMission, Achievement, Friend, Mail, NewDailyMission, Inventory,
          Enchant, Collection, HallofFame, TeamEquip, Attendance, Piece, DailyMissionRecv, AchievementRecv,
          CollectionRecv, NewDailyAttend, Training, TurnVersus, Tutorial, Shop_Player, Roulette, ItemExchange,
          MissionPackage, ClubAttendance, ClubDailyMission, ClubInvite, Shop_Staff, Trophy, Legend, TodayPlayer,
          Accumulate_Attendance, Attendance_EventWeekly, Attendance_EventPeriod, Shop_HOT, Shop_Item, TopCard,
          Callenge_Reward, AD_Mailbox_Reward, AD_Mission_Reward, AD_Bingo, Max)
GAME_ENUM(ClubNoticeType, int, None = -1, ClubWeeklyMission, Max)

/// The kind of news that a mark announces: a member of one of the two enumerations above. `Key` is unique among the
/// members of both.
struct NoticeKey {
  NoticeKey(NoticeType type) : Key(ToInt(type) + 1), typeNO(ToInt(type)) {}
  NoticeKey(ClubNoticeType type) : Key((ToInt(type) + 1) * 65536), typeNO(ToInt(type)) {}

  int Key, typeNO;
};

struct NoticeData : NoticeKey {
  NoticeData(NoticeKey type, int counter) : NoticeKey(type), noticeVal(counter) {}
  NoticeData(NoticeKey type, bool active) : NoticeKey(type), isActive(active) {}
  static int MakeKey(NoticeKey type) { return type.Key; }

  bool isActive = false;
  int noticeVal = 0;
};

/// A mark, mostly on a button, that is shown while something of its type, such as new mail, waits for the user.
class INoticeMark : public Component {
 public:
  virtual NoticeMarkType markType() const = 0;
  virtual NoticeKey noticeKey() const = 0;
};

/// Remembers what waits for the user, such as new mail, and shows or hides the marks that say so. Stores nothing before
/// `InitNoticeMarkManager`.
class NoticeMarkManager : public Singleton<NoticeMarkManager> {
 public:
  void InitNoticeMarkManager() { isValid = true; }
  void Destroy();

  void AddNoticeMarkUI(const Ref<INoticeMark>& markUI);
  void DeleteNoticeMarkUI(const Ref<INoticeMark>& markUI);
  /// Shows or hides each mark, as stored for its type. A mark without stored data stays as it is.
  void CheckNoticeMark();

  void SetNoticeData(const NoticeData& data);
  /// Stores how many things of that type wait for the user, such as invitations. Marks of the type then count as hidden
  /// until `OnMarkState` is called.
  void SetNotiData(NoticeKey eType, int value) { SetNoticeData({eType, value}); }
  /// Stores whether marks of that type are shown; the stored number stays.
  void OnMarkState(const NoticeData& data);
  void OnMarkState(NoticeKey eType, bool bActive) { OnMarkState({eType, bActive}); }

  int GetNoticeData(int key) const;
  int GetNotiData(NoticeKey eType) const { return GetNoticeData(eType.Key); }
  bool GetActiveNoticeState(int key) const;
  bool GetActiveNoticeState(NoticeKey eType) const { return GetActiveNoticeState(eType.Key); }

  std::vector<Ref<INoticeMark>> markList;
  std::map<int, NoticeData> dataList;

 private:
  bool isValid = false;
};
