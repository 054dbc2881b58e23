/*
 * Finds a picture by its name and draws it into the object's box. Measuring and drawing both go
 * through image(), which looks the name up again only when the name or the atlas has changed.
 */
#include "engine/ui/Sprite.h"

#include "engine/draw/Atlas.h"
#include "engine/draw/Missing.h"
#include "engine/scene/FieldList.h"

COMPONENT(Sprite)

void Sprite::Describe(Fields& f) {
  Widget::Describe(f);
  f("sprite", spriteName);
  FIELDS(atlas, fillDirection, fillAmount, flip, fit);
}

const Image* Sprite::image() {
  if (spriteName == foundName_ && atlas == foundIn_) return found_;
  foundName_ = spriteName;
  foundIn_ = atlas;
  // A failed search is remembered as null, so a missing sprite is not searched for and reported at
  // each draw.
  found_ = nullptr;
  if (spriteName.empty() || spriteName == "-" || spriteName == "--") return nullptr;

  // The sprite's own atlas goes before `Atlas::words`, and that before the common one.
  if (atlas) found_ = atlas->Find(spriteName);
  if (!found_ && Atlas::words) found_ = Atlas::words->Find(spriteName);
  if (!found_ && Atlas::Common()) found_ = Atlas::Common()->Find(spriteName);
  if (!found_) WarnMissing("sprite", spriteName);
  return found_;
}

Vec2 Sprite::NaturalSize(float) { return image() ? image()->size() : Vec2(0); }

void Sprite::Draw(DrawList& list) {
  if (const Image* shown = image())
    shown->Draw(list, object().box.rect(), {color, fit, flip, fillDirection, fillAmount});
}
