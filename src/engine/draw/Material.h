#pragma once

class AssetStore;
class Texture;
struct AssetFile;

/// How a surface meets what is behind it.
GAME_ENUM(Blend, uint8_t, Opaque, Cutout, Alpha, Add)

/// A shader of `content/Shader` and the values of its properties. A property that the shader lacks has no effect.
class Material {
 public:
  static constexpr std::array extensions{".mat"};
  static Ptr<Material> Decode(const AssetFile& file);

  /// Reads one attribute of a material file; its textures are looked for in `store`, then among the built-in ones.
  void Read(std::string_view attribute, std::string_view text, AssetStore& store);

  // A colour that was never set is white, a number 0.
  float GetFloat(std::string_view property) const { return GetVector(property).x; }
  Color GetColor(std::string_view property) const;
  Vec4 GetVector(std::string_view property) const;
  void SetFloat(std::string_view property, float value) { SetVector(property, {value, 0, 0, 0}); }
  void SetColor(std::string_view property, const Color& c) { SetVector(property, {c.r, c.g, c.b, c.a}); }
  void SetVector(std::string_view property, Vec4 value);

  // Scale and offset count from a texture's bottom left corner.
  Ptr<Texture> GetTexture(std::string_view property) const { return SlotOf(property).texture; }
  Vec2 GetTextureScale(std::string_view property) const { return SlotOf(property).scale; }
  Vec2 GetTextureOffset(std::string_view property) const { return SlotOf(property).offset; }
  void SetTexture(std::string_view property, Ptr<Texture> texture) { Slot(property).texture = std::move(texture); }
  void SetTextureScale(std::string_view property, Vec2 scale) { Slot(property).scale = scale; }
  void SetTextureOffset(std::string_view property, Vec2 offset) { Slot(property).offset = offset; }

  static constexpr std::string_view kColor = "_Color", kMainTexture = "_MainTex";
  Color color() const { return GetColor(kColor); }
  void SetColor(const Color& color) { SetColor(kColor, color); }
  Ptr<Texture> mainTexture() const { return GetTexture(kMainTexture); }
  void SetMainTexture(Ptr<Texture> texture) { SetTexture(kMainTexture, std::move(texture)); }

  bool isSeeThrough() const { return blend == Blend::Alpha || blend == Blend::Add; }
  /// Whether the two paint alike, whatever their names.
  bool LooksLike(const Material& other) const;

  /// A copy keeps the name.
  std::string name;
  std::string shader = "Lit";
  Blend blend = Blend::Opaque;
  /// Its textures repeat.
  bool tiled = false;
  /// True if it lies flat on the ground: everything that stands there hides it, and it covers flat materials of a lower
  /// `order`.
  bool flat = false;
  /// The order of drawing for materials that aren't flat: from the lowest number to the highest, first among the solid
  /// ones, then among the see-through ones.
  int order = 0;

 private:
  struct Value {
    std::string property;
    Vec4 value;
    bool operator==(const Value&) const = default;
  };
  struct TextureSlot {
    std::string property;
    Ptr<Texture> texture;
    Vec2 scale{1}, offset{0};
    bool operator==(const TextureSlot&) const = default;
  };

  const TextureSlot& SlotOf(std::string_view property) const;
  TextureSlot& Slot(std::string_view property);

  std::vector<Value> values_;
  std::vector<TextureSlot> textures_;
};

/// Loads the material at this path.
void ReadValue(std::string_view text, Ptr<Material>& value);
