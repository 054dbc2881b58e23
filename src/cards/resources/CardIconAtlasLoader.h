#pragma once

/// Gives the sprite of the same object the atlas of the card icons, if it shows `EMBLEM_026`, the emblem of awakened
/// cards.
class CardIconAtlasLoader : public Component {
 protected:
  void OnStart() override;
};
