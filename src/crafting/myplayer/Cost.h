#pragma once

class Label;
class Sprite;
struct MessageBoxExtras;

/// Shows a price of the tables on user-created players: type 0 is gold, any other diamonds.
void ShowCost(const Ref<Sprite>& sprite, const Ref<Label>& label, int costType, int64_t costValue);
/// The same, for a question.
MessageBoxExtras CostInBox(int costType, int64_t costValue);
/// Whether the user has that much.
bool IsValidByMoney(int costType, int64_t costValue);
