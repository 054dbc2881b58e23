#include "menu/tutorial/tables/TutorialTables.h"
#include "standin/Answer.h"
#include "standin/keeping/KeptAsJson.h"
#include "standin/tutorial/Tutorials.h"

using namespace StandIn;

USER_KEEPS(Tutorials)

ANSWER(PROTOCOL_TYPE::R_TUTORIAL_USER_INFO) {
  auto write = [](PacketWriter& out, int kind) { out.Write(uint8_t(kind)); };
  session.Reply(Counted<uint8_t>(session.user().Of<Tutorials>().completed, write));
}

ANSWER(PROTOCOL_TYPE::R_TUTORIAL_COMPLETE) {
  uint8_t kind = in.ReadByte();
  const TutorialInfoData* tutorial = TutorialInfoTBL::Find(TutorialKind{kind});
  if (!tutorial) return session.Reply(kRefused);
  User& user = session.user();
  std::set<int>& completed = user.Of<Tutorials>().completed;
  if (completed.insert(kind).second) {
    user.GiveUntold(tutorial->RewardItem, tutorial->RewardItemValue);
    auto* extra = TutorialCompleteRewardTBL::FindRow(&TutorialCompleteData::Count, Count(completed));
    if (extra) user.GiveUntold(extra->RewardItem, extra->RewardItemValue);
  }
  session.Reply(kOK, kind);
}
