/*
 * Shows one diary's name and cover, in a plain and a chosen version of which one is active at a
 * time. A tap goes to the window's diaryTabClick, which then calls choose or disChoose on the
 * rows.
 */
namespace EmberWilds;

/// <summary>A diary in the list, drawn as a book with one of three covers.</summary>
public class UI_DiaryItem : Component
{
    private const int Covers = 3;

    public Image tab_bg,
        tab_choose_bg;
    public Label tab_name,
        tab_choose_name;

    public string diary_id = "";
    public int arr_idx;

    [PictureName]
    private static string Cover([CheckedWith("1..3")] int number) => $"Res_Texture/ui/diary_{number}";

    [PictureName]
    private static string ChosenCover([CheckedWith("1..3")] int number) =>
        $"Res_Texture/ui/diary_{number}_light";

    public void init(int place, string diaryId)
    {
        (arr_idx, diary_id) = (place, diaryId);
        // Covers repeat by place in the list, numbered from 1: places 0, 1 and 2 get covers 1, 2
        // and 3, and place 3 gets cover 1 again.
        int cover = place % Covers + 1;
        (tab_bg.Art, tab_choose_bg.Art) = (Cover(cover), ChosenCover(cover));
        tab_name.Text = tab_choose_name.Text = LangUtil.getDiaryName(diaryId);
        Object.OnClick(tab_click);
        disChoose();
    }

    public void choose() => Show(isChosen: true);

    public void disChoose() => Show(isChosen: false);

    public void tab_click(SceneObject? btn) => Registry.RewardWindows.diaryTabClick(arr_idx, diary_id);

    private void Show(bool isChosen) =>
        (tab_bg.Object.Active, tab_choose_bg.Object.Active) = (!isChosen, isChosen);
}
