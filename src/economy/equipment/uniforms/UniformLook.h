#pragma once

class Texture;
struct ItemData;

/// How the uniform page shows a uniform.
struct UniformLook {
  /// Empty for an item that is no known uniform.
  static UniformLook Of(const ItemData& item);
  /// What the user's club wears without one.
  static UniformLook OfClub(StringId name);

  Ptr<Texture> icon;
  std::string buff, name;
};
