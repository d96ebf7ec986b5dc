/*
 * Gives the window and the quest rows the look of the current theme. ShowTheme sets the title,
 * colours and scene when a day is shown, and quest rows call DrawStepsInTheme for their step
 * pictures. Both look the theme up by cur_event_type, which counts from 1.
 */
namespace EmberWilds;

public partial class V_Two_Day_Sys
{
    private const int Themes = 9;

    public Label main_title_txt,
        tab_1_txt,
        tab_1_choose_txt;

    [Count(Themes)]
    public SceneObject[] theme_scene_arr;

    [Count(Themes)]
    public Image[] theme_sign_arr;

    public Image[] theme_colour_arr;

    private void ShowTheme()
    {
        if (DayTheme.Of(Registry.Player.ThemeDays.cur_event_type) is { } theme)
        {
            main_title_txt.Text = theme.Title;
            foreach (var drawing in theme_colour_arr)
                drawing.Tint = theme.Colour;
        }
        // Copied from the label, so that the first tab repeats the last title even when no theme
        // was found.
        tab_1_txt.Text = tab_1_choose_txt.Text = main_title_txt.Text;
        ShowOnly(theme_scene_arr, Registry.Player.ThemeDays.cur_event_type);
    }

    /// <param name="number">From 1.</param>
    private static void ShowOnly(SceneObject[] all, int number)
    {
        // The number 1 shows element 0. A number that matches no place, such as 0, hides them all.
        foreach (var (i, one) in all.Index())
            one.Active = i + 1 == number;
    }

    public void DrawStepsInTheme(Image[] steps)
    {
        // Leaving here without a theme also keeps the index below from being read with a type that
        // has none.
        if (DayTheme.Of(Registry.Player.ThemeDays.cur_event_type) is not { } theme)
            return;
        foreach (var step in steps)
            (step.Art, step.Tint) = (
                theme_sign_arr[Registry.Player.ThemeDays.cur_event_type - 1].Art,
                theme.Colour
            );
    }
}
