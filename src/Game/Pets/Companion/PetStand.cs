namespace Tovik.Game;

/// <summary>On the shooting range: leafs through all pets, and through the levels of their attacks.</summary>
public sealed class PetStand : Component
{
    private const int Borrowed = -1;

    public Text petText = null!;

    /// <summary>The first step of each quality of each pet.</summary>
    private List<PetInfo> pets = [];

    /// <summary>Below 0 the hero fights alone.</summary>
    private int shown = -1;

    /// <summary>Steps to the next pet of the same quality.</summary>
    public void Btn_OnPetClick(int step)
    {
        var forms = pets.Select(pet => pet.formId).Distinct().ToList();
        var quality = shown < 0 ? pets[0].quality : pets[shown].quality;
        var next = ((shown < 0 ? 0 : forms.IndexOf(pets[shown].formId) + 1) + step + forms.Count + 1) % (forms.Count + 1);
        Show(next == 0 ? -1 : pets.FindIndex(pet => pet.formId == forms[next - 1] && pet.quality == quality));
    }

    public void Btn_OnQualityClick(int step)
    {
        if (shown >= 0 && shown + step is var next && next >= 0 && next < pets.Count && pets[next].formId == pets[shown].formId)
            Show(next);
    }

    protected override void OnWake()
    {
        pets = [.. ConfigAssetsMgr.Instance._petConfig.Rows.Where(pet => pet.childQua == 0)];
        Write();
    }

    private void Show(int next)
    {
        shown = next;
        var mine = PetDataMgr.Instance;
        mine.curFightId = shown < 0 ? 0 : Borrowed;
        if (shown >= 0)
            mine.petDic[Borrowed] = new() { petId = pets[shown].petId };
        Player.Instance.CreatePet();
        Write();
    }

    private void Write() => petText.text = shown < 0 ? "-" : $"{LanguageMgr.GetMessageByTextId(pets[shown].nameId)} {(int)pets[shown].quality - 1}";
}
