// The mailbox: what it lists, and what comes out of its mails.

#include "cards/staff/StaffTBL.h"
#include "social/mail/MailMessages.h"
#include "standin/Answer.h"
#include "standin/mail/Mails.h"
#include "standin/packs/Packs.h"
#include "standin/pieces/Pieces.h"
#include "user/items/ItemTBL.h"

using namespace StandIn;

namespace {

using Net::GProtocol::MailRefusal;

// An item that the table doesn't know has no effect category, so callers need no check of their
// own.
ITEM_EFFECT_CATEGORY CategoryOf(const Mail& mail) {
  const ItemTBLData* item = ItemTBL::Find(mail.itemID);
  return item ? item->effectCategory() : ITEM_EFFECT_CATEGORY::effect_none;
}

uint8_t GradeOf(const Mail& mail) {
  // A player id other than 0 marks a mail that holds a card. Otherwise the grade is the coach's,
  // or 0 if no coach is found.
  if (mail.player.playerID != 0) return mail.player.enchant;
  const StaffData* coach = StaffTBL::Find(mail.coach.staffID);
  return coach ? coach->grade : 0;
}

/// Packs a card's looks into one number: the rank into the lowest byte, the play style into the third, the awakening
/// into the highest.
int LooksOf(const Mail& mail) {
  // Rank 3, play style 2 and an awakened card give 3 + 131072 + 16777216 = 16908291.
  return mail.player.rank | mail.player.playStyle << 16 | int{mail.player.isAwakened} << 24;
}

/// A begun hour counts as a whole one.
int16_t HoursLeft(const Mail& mail) {
  constexpr int16_t kForEver = -1;
  if (mail.expiresAt == DateTime::Max()) return kForEver;
  // With 30 minutes left this gives 1. The 60 days of a new mail are 1440 hours, which fit the 16
  // bits.
  return int16_t(std::ceil((mail.expiresAt - DateTime::UtcNow()).totalHours()));
}

/// What a user gets out of the mails that they open.
struct Contents {
  /// Returns why the mail can't be opened; nothing if it can.
  static std::optional<MailRefusal> Hindrance(const User& user, const Mail& mail) {
    using enum MailRefusal;
    auto unless = [](bool hasRoom, MailRefusal refusal) { return hasRoom ? std::nullopt : std::optional(refusal); };
    // A card needs one free place: with 200 cards and room for 200 the mail is refused.
    if (mail.player.playerID != 0) return unless(Count(user.cards) < user.cardRoom, NoCardRoom);
    if (mail.coach.staffID != 0) return unless(Count(user.staff) < user.staffRoom, NoStaffRoom);
    // Only items that are opened on receipt need room. Other items can always be taken, and so can
    // a pack with any fit but None.
    bool fits = !IsOpened(mail.itemID) || FitOf(user, mail.itemID, mail.count) != Fit::None;
    return unless(fits, CategoryOf(mail) == ITEM_EFFECT_CATEGORY::StaffPack ? NoStaffRoom : NoCardRoom);
  }

  // Changes the user and notes each gain for Write(). Call it only if Hindrance() has returned
  // nothing, since room is not checked again.
  void Take(User& user, const Mail& mail) {
    mails.push_back(mail);
    if (mail.player.playerID != 0) {
      players.push_back(mail.player);
      // The card gets its id before it is stored, so the user's copy and the one in the answer
      // carry the same id.
      players.back().uniqueID = user.NewUniqueID();
      user.cards[players.back().uniqueID] = players.back();
    } else if (mail.coach.staffID != 0) {
      coaches.push_back(mail.coach);
      coaches.back().uniqueID = user.NewUniqueID();
      user.staff[coaches.back().uniqueID] = coaches.back();
    } else if (user.Earn(mail.itemID, mail.count)) {
      money[CategoryOf(mail)] += mail.count;
    } else if (IsOpened(mail.itemID)) {
      // Packs are only counted here. R_MAIL_RECV opens them after its answer has gone out.
      packs[mail.itemID] += mail.count;
    } else if (CategoryOf(mail) == ITEM_EFFECT_CATEGORY::PlayerEquip) {
      // Each piece of equipment is an object of its own, so a count of 3 adds three pieces.
      for (int left = mail.count; left > 0; --left) pieces.push_back(user.AddPiece(mail.itemID));
    } else {
      items.push_back(user.AddItem(mail.itemID, mail.count));
    }
  }

  // The order of the writes is the layout of the answer. It can't be const, because looking up a
  // kind of money that was not gained adds a 0 to `money`.
  void Write(PacketWriter& out, const User& user) {
    using enum ITEM_EFFECT_CATEGORY;
    // First what these mails brought, then the balances that already include it.
    out.Write(money[GameMoney], money[Cash], money[Mileage], money[TrainingPoint]);
    out.Write(user.gold, user.cash, user.mileage, user.trainingPoints);
    out.Write(Counted<uint8_t>(mails, [](PacketWriter& writer, const Mail& mail) {
      writer.Write(mail.id, mail.itemID, mail.count, GradeOf(mail), LooksOf(mail));
    }));
    out.Write(Counted<uint8_t>(items, [](PacketWriter& writer, const Item& item) {
      writer.Write(item.uniqueID, item.itemID, item.count, /*for so many days*/ false);
    }));
    out.Write(Counted<uint8_t>(players, [](PacketWriter& writer, const Card& card) {
      writer.Write(card.uniqueID, card.playerID, card.enchant, card.skillUID, card.price, card.playStyle, card.rank,
                   card.isAwakened, card.awakeningExp.gained, card.awakeningExp.needed);
    }));
    out.Write(Counted<uint8_t>(pieces, [](PacketWriter& writer, const Equipment& piece) {
      writer.Write(piece.uniqueID, piece.itemID, /*experience*/ 0, /*transcended*/ uint8_t{0});
    }));
    out.Write(Counted<uint8_t>(coaches, [](PacketWriter& writer, const StaffCard& coach) {
      writer.Write(coach.staffID, coach.uniqueID, coach.playStyle);
    }));
    WriteBonuses(out);
  }

  void WriteBonuses(PacketWriter& out) const {
    // The count precedes the lines, so the bonuses of all coaches are gathered first. Two coaches
    // with two bonuses and one give three lines, each with its coach's id.
    std::vector<std::pair<int, StaffCard::Bonus>> lines;
    for (const StaffCard& coach : coaches) {
      for (const auto& bonus : coach.bonuses) lines.emplace_back(coach.uniqueID, bonus);
    }
    out.WriteCount<uint8_t>(lines.size());
    for (const auto& [uniqueID, bonus] : lines) out.Write(uniqueID, bonus.stat, bonus.value);
  }

  std::vector<Mail> mails;
  std::map<ITEM_EFFECT_CATEGORY, int> money;
  /// How many of each item; they are opened after the answer.
  std::map<int, int> packs;
  std::vector<Item> items;
  std::vector<Card> players;
  std::vector<Equipment> pieces;
  std::vector<StaffCard> coaches;
};

}  // namespace

ANSWER(PROTOCOL_TYPE::R_MAIL_LIST) {
  constexpr int kMailsPerPage = 50;
  Mails& mails = session.user().Of<Mails>();
  mails.DropExpired();
  // Pages count from 1, and 0 is read as 1. With 120 mails, page 3 starts at 100 and shows 20;
  // page 4 would start at 150, is cut back to 120 and stays empty.
  int total = Count(mails.held), first = std::min(total, (std::max<int>(in.ReadByte(), 1) - 1) * kMailsPerPage);
  // The mark is cleared only if the page shows something or there is no mail at all, not for a
  // page past the end.
  if (total == 0 || first < total) mails.unseen = 0;
  // New mails are appended to `held`, so reading it backwards lists the newest first.
  std::vector<Mail> page(mails.held.rbegin() + first, mails.held.rbegin() + std::min(total, first + kMailsPerPage));
  session.Reply(kOK, total,
                Counted<uint8_t>(page,
                                 [](PacketWriter& out, const Mail& mail) {
                                   out.Write(mail.id, mail.kind, mail.itemID, mail.count, GradeOf(mail), LooksOf(mail),
                                             HoursLeft(mail));
                                 }),
                Pieces::runningEvent);
}

ANSWER(PROTOCOL_TYPE::R_MAIL_RECV) {
  User& user = session.user();
  Mails& mails = user.Of<Mails>();
  mails.DropExpired();
  Contents contents;
  // This remains the answer if none of the requested mails is in the mailbox. Otherwise the last
  // hindrance replaces it.
  MailRefusal refusal = MailRefusal::Gone;
  // The request repeats the content of each mail, which is ignored.
  for (int id : in.ReadList([&] {
         // The skipped bytes, 12 before the id and 5 after it, must still be read, or the next id
         // would be taken from the wrong place.
         in.ReadBytes(3 * 4);
         int mailID = in.ReadInt32();
         in.ReadBytes(1 + 4);
         return mailID;
       })) {
    const Mail* mail = FindIf(mails.held, [&](const Mail& it) { return it.id == id; });
    // An opened mail is erased at once, so an id that the request repeats is not found again and
    // pays out only once.
    if (!mail) continue;
    // Room is checked anew for each mail, because every card or coach taken before it has used up
    // a place.
    if (auto hindrance = Contents::Hindrance(user, *mail)) {
      refusal = *hindrance;
      continue;
    }
    contents.Take(user, *mail);
    // `mail` points into `held` and is invalid after this, so Take() has to copy what it needs
    // first.
    std::erase_if(mails.held, [&](const Mail& it) { return it.id == id; });
  }
  // A refusal is sent only if nothing was opened. If some mails were, the answer lists those, and
  // the others stay in the mailbox.
  if (contents.mails.empty()) return session.Reply(refusal);
  session.Reply(kOK, [&](PacketWriter& out) { contents.Write(out, user); });
  for (auto [itemID, count] : contents.packs) OpenItem(session, itemID, count);
}

ANSWER(PROTOCOL_TYPE::R_MAIL_DELETE) {
  int id = in.ReadInt32();
  // The mail goes with whatever it still holds. An id that is not in the mailbox is refused.
  if (std::erase_if(session.user().Of<Mails>().held, [&](const Mail& it) { return it.id == id; }) == 0)
    return session.Reply(kRefused);
  session.Reply(kOK, id);
}
