#pragma once

/// Gives the card icon atlas to the sprite on its own object if that sprite shows the emblem `EMBLEM_026`.
class CardIconAtlasLoader : public Component {
 protected:
  void OnStart() override;
};
