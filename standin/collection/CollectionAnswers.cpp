#include "cards/collection/CollectionData.h"
#include "social/missions/collection/CollectionMessages.h"
#include "standin/Answer.h"
#include "standin/collection/Book.h"
#include "standin/keeping/KeptAsJson.h"
#include "standin/mail/Mails.h"

USER_KEEPS(Book)

using namespace StandIn;

// Gives the reward for a theme of the collection book, if the user owns all cards of the theme. The request also names
// cards, but these are not read.
ANSWER(PROTOCOL_TYPE::R_COLLECTION_REWARD) {
  using enum Net::GProtocol::CollectionRefusal;
  User& user = session.user();
  int themeID = in.ReadInt32();
  const CollectionSeriesData* theme = CollectionTBL::Find(themeID);
  auto places = CollectionListTBL::FindRows(&CollectionListRow::UniqueID, themeID);
  auto isFilled = [&](const CollectionListRow* place) {
    bool isOwned = std::ranges::any_of(user.cards, [&](const auto& entry) {
      return entry.second.playerID == place->CardUID && entry.second.enchant >= place->CardEnchantValue;
    });
    return isOwned || CollectionData::IsRetiredCardByCollectionPID(place->CardUID);
  };
  if (!theme || places.empty() || !std::ranges::all_of(places, isFilled)) return session.Reply(NotComplete);
  auto& rewarded = user.Of<Book>().rewarded;
  if (Contains(rewarded, themeID)) return session.Reply(ReceivedBefore);
  rewarded.push_back(themeID);
  SendMail(user, ItemUnit{theme->RewardItemID, theme->RewardItemCount}, MailKind::Gift);
  session.Reply(kOK, themeID);
}
