#pragma once

class Texture;
struct ItemData;

/// How the uniform page shows a uniform: its icon, buff and name.
struct UniformLook {
  /// Empty for an item that isn't a known uniform.
  static UniformLook Of(const ItemData& item);
  /// The uniform of the user's club, which needs no item.
  static UniformLook OfClub(StringId name);

  Ptr<Texture> icon;
  std::string buff, name;
};
