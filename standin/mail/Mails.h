#pragma once

#include "economy/items/ItemUnit.h"
#include "engine/base/Date.h"
#include "standin/User.h"

namespace StandIn {

class Peers;
class Session;

/// By `CommonMailTypeTBL`.
enum class MailKind : int { Notice, Gift, Login, Mission, Purchase, Game };

/// A mail holds an amount of an item or of money, or one card, as it was when it was sent.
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
  /// Gives what the mark counts, for a message that tells it.
  int Announce() {
    hasNews = false;
    return unseen;
  }

  /// The oldest first.
  std::vector<Mail> held;
  int lastID = 0;
  /// Those that came since he last looked, which the mark on the mail button counts.
  int unseen = 0;
  bool hasNews = false;
  KEPT(held, lastID, unseen, hasNews)
};

/// For an answer that tells the user's balances: money goes to his purse at once, all else into his mailbox.
void Pay(User& user, const std::vector<ItemUnit>& rewards, MailKind kind);
void Pay(Session& session, const std::vector<ItemUnit>& rewards, MailKind kind);

// Everything by mail, money too: for what no answer tells, and for a user who may not be there
// (`peers.users.Edit(key)`). Purchases are kept for ever, other mails for 60 days.
void SendMail(User& user, ItemUnit content, MailKind kind);
void SendMail(User& user, const Card& player, MailKind kind);
void SendMail(User& user, const StaffCard& coach, MailKind kind);

/// Tells everybody who is signed in of the mails that came to him in this transaction.
void AnnounceMails(Peers& peers);

}  // namespace StandIn
