/*
 * Puts rewards into users' mailboxes and tells users about new mail. Both Pay() and SendMail() end
 * in Post(), which numbers the mail, sets its expiry and raises `hasNews`. AnnounceMails() later
 * reads that flag, so several mails lead to one notice.
 */
#include "standin/mail/Mails.h"

#include "standin/Peers.h"
#include "standin/keeping/KeptAsJson.h"
#include "ui/notice/NoticeMarkManager.h"
#include "user/items/ItemTBL.h"

USER_KEEPS(Mails)

namespace StandIn {
namespace {

void Post(User& user, Mail mail, MailKind kind) {
  constexpr int kDaysKept = 60;
  Mails& mails = user.Of<Mails>();
  // Ids only grow and are not reused after a mail is deleted.
  mail.id = ++mails.lastID;
  mail.kind = ToInt(kind);
  if (kind != MailKind::Purchase) mail.expiresAt = DateTime::UtcNow().AddDays(kDaysKept);
  mails.held.push_back(std::move(mail));
  ++mails.unseen;
  mails.hasNews = true;
}

int ItemOf(ITEM_EFFECT_CATEGORY category) {
  const ItemTBLData* item = ItemTBL::GetDataByCategory(category);
  if (!item) throw GameError(Format("no item stands for {0}", category));
  return item->uID;
}

}  // namespace

void Mails::DropExpired() {
  std::erase_if(held, std::mem_fn(&Mail::isExpired));
  // Some of the dropped mails may have been unseen, so the mark must not exceed what is left.
  unseen = std::min(unseen, Count(held));
}

void Pay(User& user, const std::vector<ItemUnit>& rewards, MailKind kind) {
  for (ItemUnit reward : rewards) {
    // Earn() returns false for whatever is not money, and that goes by mail.
    if (!user.Earn(reward.itemID, reward.itemCount)) SendMail(user, reward, kind);
  }
}

void Pay(Session& session, const std::vector<ItemUnit>& rewards, MailKind kind) { Pay(session.user(), rewards, kind); }

void SendMail(User& user, ItemUnit content, MailKind kind) {
  const ItemTBLData* item = ItemTBL::Find(content.itemID);
  if (!item || !content.isValid()) return;
  // A mail's count is an int, so larger amounts are capped at INT_MAX.
  int count = std::min<int64_t>(content.itemCount, INT_MAX);
  // Where a table gives a card as a reward, its count is the id of the player or coach.
  if (item->effectCategory() == ITEM_EFFECT_CATEGORY::UserPack) return SendMail(user, Card::New(count), kind);
  if (item->effectCategory() == ITEM_EFFECT_CATEGORY::UserStaffPack)
    return SendMail(user, StaffCard{.staffID = count}, kind);
  Post(user, {.itemID = content.itemID, .count = count}, kind);
}

void SendMail(User& user, const Card& player, MailKind kind) {
  // The count repeats the player's id, as in a reward table.
  Post(user, {.itemID = ItemOf(ITEM_EFFECT_CATEGORY::UserPack), .count = player.playerID, .player = player}, kind);
}

void SendMail(User& user, const StaffCard& coach, MailKind kind) {
  Post(user, {.itemID = ItemOf(ITEM_EFFECT_CATEGORY::UserStaffPack), .count = coach.staffID, .coach = coach}, kind);
}

void AnnounceMails(Peers& peers) {
  for (int userKey : peers.users.edited()) {
    Session* session = peers.game.SessionOf(userKey);
    // A user who is offline is skipped before Announce(), so `hasNews` stays set for a later call.
    if (!session || !peers.users.all().at(userKey).Of<Mails>().hasNews) continue;
    int count = session->user().Of<Mails>().Announce();
    // The number travels in one byte, so 300 unseen mails are sent as 255.
    session->Send(PROTOCOL_TYPE::E_CONTENTS_NOTIFY, uint8_t(NoticeType::Mail), uint8_t(std::min(count, UINT8_MAX)));
  }
}

}  // namespace StandIn
