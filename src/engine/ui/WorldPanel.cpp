/*
 * Draws the board as one textured quad and adds itself to the list's panels. The texture and the
 * mesh are kept between draws.
 */
#include "engine/ui/WorldPanel.h"

#include "engine/draw/SceneList.h"
#include "engine/draw/Texture.h"
#include "engine/ui/Arrange.h"

COMPONENT(WorldPanel)

void WorldPanel::Describe(Fields& f) { FIELD(pixelsPerUnit); }

void WorldPanel::Draw(SceneList& list) {
  if (!board_) board_ = MakePtr<Mesh>();
  // An empty mesh has no extent to test yet, so the first draw goes on regardless.
  if (!board_->indices.empty() && !list.Sees({object().position(), board_->bounds().radius})) return;
  Arrange(object());
  Rect box = object().box.rect();
  glm::ivec2 pixels = box.size() * pixelsPerUnit;
  if (pixels.x < 1 || pixels.y < 1) return;
  // A new texture is made only when the size in whole pixels changes.
  if (!picture() || picture()->size() != pixels) material_.SetMainTexture(Texture::Blank(object().name, pixels));
  material_.shader = "Unlit";
  material_.blend = Blend::Alpha;

  auto corner = [&](float x, float y) { return object().ToWorld({x, y, 0}); };
  // The corners are in world coordinates, so the quad is rebuilt at each draw to follow the
  // object.
  board_->Clear();
  board_->AddQuad({corner(box.min.x, box.max.y), corner(box.max.x, box.max.y), corner(box.max.x, box.min.y),
                   corner(box.min.x, box.min.y)},
                  Color::White(), Color::White());
  board_->ClosePart();
  list.AddInWorld(*board_, material_);
  list.panels.push_back(this);
}
