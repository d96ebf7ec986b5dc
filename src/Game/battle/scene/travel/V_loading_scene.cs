namespace EmberWilds;

/// <summary>Loads the current map after a wait. The game itself never uses this class.</summary>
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
