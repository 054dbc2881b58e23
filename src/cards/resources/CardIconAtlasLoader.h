#pragma once

/// Gives the emblem on its own object the card icon atlas, in screens that are built without it.
class CardIconAtlasLoader : public Component {
 protected:
  void OnStart() override;
};
