#pragma once

/// If the sprite of the same object shows `EMBLEM_026`, the emblem of awakened cards, gives it the atlas of the card
/// icons.
class CardIconAtlasLoader : public Component {
 protected:
  void OnStart() override;
};
