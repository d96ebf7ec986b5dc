namespace EmberWilds;

/// <summary>Loads the current map after a wait. The game doesn't use it; it is for scripts that change the map by themselves.</summary>
public class V_loading_scene : Component
{
    public IEnumerator<float> delayLoadingScene(float delayTime)
    {
        yield return delayTime;
        loadingScene();
    }

    public void loadingScene()
    {
        Registry.HeroObject!.Tag = "player_tag";
        World.Scenes.Load(Registry.MapScene);
        Registry.IsMapChanging = false;
    }
}
