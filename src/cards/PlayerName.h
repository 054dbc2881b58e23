#pragma once

/// A player's name: either a text of the player-name table, in the language that the user has chosen for names, or a
/// fixed text.
class PlayerName {
 public:
  PlayerName() : stringName("") {}
  explicit PlayerName(int id) : stringID(id) {}
  explicit PlayerName(std::string text) : stringName(std::move(text)) {}

  const std::string& GetString() const;
  /// A hash of the name that ignores upper and lower case; never 0.
  int32_t GetHashCode() const { return TextHash(ToLower(GetString())); }

  int stringID = -1;
  std::optional<std::string> stringName;
};
