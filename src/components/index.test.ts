import * as kit from '.';

const offered = `
  CancelDialog Dialog OkCancelDialog OkCancelMessageDialog OkDialog TextCancelDialog
  ActionDialog DeleteDialog Notify NotifyWithCancel PopupMessage
  ErrorScreen ListPlaceholder LoadBanner LoadingScreen Screen TovanikActivityIndicator UploadingProgressIndicator
  DisabledTooltip ToastView Tooltip TrainerAddedPopup UpdateAppPopup
  FocusAwareStatusBar Header SearchHeader StatusBarReservedArea WhiteHeader
  ActionSheetLikeScrollView Card Column DragContainer Row ScreenContainer SyncSafeAreaView
  BankItem CardComponent ChatIcon FormattedText Note ReadMore
  BackButton Btn BtnSecondary Checkbox ChoiceList ContextMenu DisabledButton InterestsCarousel InterestsSelect
  RadioButton RegisterFooter RiderLevelSelect RolePicker SegmentTabs SvgIconCheckBox
  Autocomplete AutoExpandingTextInput Competences EmailExist Input ValidationError
  NavigationEvents UseScrollToTop
  DateCalendarPicker DatePicker TimePicker
  CurrencyPicker HorsePicker LanguagesCard LanguagesSelect Picker ProfileLanguages StripeCountrySelector
  TrainingDurationsSelect
  Avatar FullScreenImage HorseAvatarName WebImage
  HorsePhotoPicker PhotoPicker
  TrainerCard
  OnboardPopup
  BookingTypeButtons
`;

it('offers every part that screens take from the kit', () => {
  const parts: Record<string, unknown> = kit;
  expect(offered.split(/\s+/).filter((name) => name && !parts[name])).toEqual([]);
});
