#pragma once

#include "engine/base/Date.h"
#include "standin/User.h"
#include "user/items/ItemUnit.h"

namespace StandIn {

class Peers;
class Session;

/// The kinds of mail, as `CommonMailTypeTBL` numbers them.
enum class MailKind : int { Notice, Gift, Login, Mission, Purchase, Game };

/// A mail holds an amount of an item or of money, or one card in the state in which it was sent.
struct Mail {
  bool isExpired() const { return DateTime::UtcNow() >= expiresAt; }

  int id = 0, kind = 0, itemID = 0, count = 0;
  Card player;
  StaffCard coach;
  DateTime expiresAt = DateTime::Max();
  KEPT(id, kind, itemID, count, player, coach, expiresAt)
};

struct Mails {
  void DropExpired();
  /// Returns the number on the mail button's mark. Call it only to send that number to the user, because `hasNews` then
  /// becomes false.
  int Announce() {
    hasNews = false;
    return unseen;
  }

  /// The oldest first.
  std::vector<Mail> held;
  int lastID = 0;
  /// Mails that came since the user last looked; the mark on the mail button counts them.
  int unseen = 0;
  bool hasNews = false;
  KEPT(held, lastID, unseen, hasNews)
};

/// Adds money to the user's balances at once, and sends all other rewards by mail. Use these for answers that report
/// the balances.
void Pay(User& user, const std::vector<ItemUnit>& rewards, MailKind kind);
void Pay(Session& session, const std::vector<ItemUnit>& rewards, MailKind kind);

// These send everything by mail, money too. Use them if no answer reports the user's balances, or if the user may be
// offline (`peers.users.Edit(key)`). Purchases are kept for ever, other mails for 60 days.
void SendMail(User& user, ItemUnit content, MailKind kind);
void SendMail(User& user, const Card& player, MailKind kind);
void SendMail(User& user, const StaffCard& coach, MailKind kind);

/// Tells everybody who is signed in of the mails that they got in this transaction.
void AnnounceMails(Peers& peers);

}  // namespace StandIn
