/*
 * Fetches the atlas through the current CardAdjust at start, so an edition's override decides
 * which one the sprite gets.
 */
#include "cards/resources/CardIconAtlasLoader.h"

#include "cards/resources/CardUtility.h"
#include "engine/scene/Registry.h"
#include "engine/ui/Sprite.h"

COMPONENT(CardIconAtlasLoader)

void CardIconAtlasLoader::OnStart() {
  Ref<Sprite> sprite = object().Get<Sprite>();
  if (!sprite || sprite->spriteName != "EMBLEM_026") return;
  // With no atlas to give, the sprite keeps its own.
  if (auto atlas = Card::Utility::GetPlayerCardIconAtlas()) sprite->atlas = atlas;
}
