#pragma once

/// One mail, which holds an amount of an item or one card.
struct MailData {
  // These apply to a mail with a player's card.
  int rank() const { return static_cast<int8_t>(btConditionValue2); }
  int playStyle() const { return static_cast<int8_t>(btConditionValue2 >> 16); }
  int awakening() const { return btConditionValue2 >> 24; }
  bool isAwakening() const { return awakening() != 0; }

  int nMailUID = 0;
  /// A row of `CommonMailTypeTBL`.
  int nMailType = 0;
  int nItemUID = 0;
  /// The amount of the item; for a card, the id of the player or staff member.
  int nItemCount = 0;
  /// A player's enchant level, or a staff member's grade.
  uint8_t btConditionValue = 0;
  int btConditionValue2 = 0;
  /// Negative when the mail does not expire.
  int16_t wRemainHour = 0;
};
