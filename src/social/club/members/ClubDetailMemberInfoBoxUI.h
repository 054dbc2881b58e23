#pragma once

#include "social/club/members/MemberMessages.h"
#include "ui/screens/UIBase.h"

class ClubMemberControllItemUI;
class Label;

/// The experience that a member has earned for the club, and what they have donated, on each day of this week and the
/// last.
class ClubDetailMemberInfoBoxUI : public UIBase {
 public:
  static Ref<ClubDetailMemberInfoBoxUI> Open(const Net::GProtocol::MemberWeeklyInfos& infos);
  static void Close();

  void Describe(Fields& f) override;
  void Init() override;
  bool Shuts() override;
  void OnClose() { Close(); }

 private:
  using Days = std::vector<Net::GProtocol::MemberWeeklyInfo>;
  /// One label for each day of a week, beginning with Sunday.
  struct Week {
    void Describe(Fields& f);
    void Apply(const Days& days, int64_t Net::GProtocol::MemberWeeklyInfo::* value) const;

    std::vector<Ref<Label>> days;
  };

  void Apply(const Net::GProtocol::MemberWeeklyInfos& infos);
  void OnMemeberControll(ClubMemberControllMenuType type, int userKey);

  Ref<ClubMemberControllItemUI> myUserItem;
  std::vector<Ref<Label>> dayNames;
  Week earned, earnedBefore, donated, donatedBefore;
  Ptr<Club::User> user;
};
