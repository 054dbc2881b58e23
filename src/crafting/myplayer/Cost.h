#pragma once

class Label;
class Sprite;
struct MessageBoxExtras;

/// Shows a price from the tables about user-created players: type 0 is gold, any other type diamonds.
void ShowCost(const Ref<Sprite>& sprite, const Ref<Label>& label, int costType, int64_t costValue);
/// The extras that make a question box show such a price.
MessageBoxExtras CostInBox(int costType, int64_t costValue);
/// Whether the user can pay such a price.
bool IsValidByMoney(int costType, int64_t costValue);
